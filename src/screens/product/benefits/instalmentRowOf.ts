/** Which words about instalments a country's shoppers get among the services. */
export function instalmentRowOf(country: string): 'banks' | 'creditCard' | undefined {
  if (['ae', 'sa'].includes(country)) return 'banks';
  return ['bh', 'kw', 'qa', 'eg', 'om'].includes(country) ? undefined : 'creditCard';
}
