/**
 * What a page was opened with. A field of an app route lands in `query` as text; a field that another page handed over
 * lies on the record itself.
 */
export interface RouteRecord {
  component: string
  query?: Record<string, unknown>
  [field: string]: unknown
}
