export type BrandThemeName =
  'ds_theme' | 'nb_theme' | 'ql_theme' | 'ov_theme' | 'br_theme' | 'tm_theme' | 'vorn_theme' | 'kv_theme';

export type BrandTables<Table> = Readonly<Record<BrandThemeName | 'legacy', Table>>;

/** The table itself, never a copy or a mixture: a key that a brand's table lacks stays absent. */
export const pickTable = <Table>(tables: BrandTables<Table>, themeName: string | undefined): Table =>
  themeName && Object.hasOwn(tables, themeName) ? tables[themeName as BrandThemeName] : tables.legacy;
