interface Prices {
  readonly price?: number;
  readonly wasPrice?: number;
  readonly employeePrice?: number;
}

/** An employee's price is shown as a reduction of everyone else's. */
export const tilePrices = ({ price, wasPrice, employeePrice }: Prices, isEmployee: boolean) =>
  isEmployee && employeePrice
    ? { price: employeePrice, wasPrice: price }
    : { price, wasPrice: wasPrice || undefined };
