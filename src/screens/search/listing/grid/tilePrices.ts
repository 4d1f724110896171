interface Prices {
  readonly price?: number;
  readonly wasPrice?: number;
  readonly employeePrice?: number;
}

const written = (amount?: number) => amount?.toFixed(Number.isInteger(amount) ? 0 : 2);

/** An employee's price is shown as a reduction of everyone else's. */
export const tilePrices = ({ price, wasPrice, employeePrice }: Prices, isEmployee: boolean) =>
  isEmployee && employeePrice
    ? { price: written(employeePrice), wasPrice: written(price) }
    : { price: written(price), wasPrice: wasPrice ? written(wasPrice) : undefined };
