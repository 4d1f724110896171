/** Makes a customer's record of one kind when it is first asked for, and keeps it. */
export function perCustomer<T>(make: (customer: string, country: string) => T) {
  const kept = new Map<string, T>();
  return (customer: string, country = ''): T => {
    const key = `${country}:${customer}`;
    const record = kept.get(key) ?? make(customer, country);
    kept.set(key, record);
    return record;
  };
}
