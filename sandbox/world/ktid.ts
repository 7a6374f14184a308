/** Members who are known to others by another text than their number. */
const encoded = new Map([[1102, 'kt-1102']])

/** The id by which people ask one another. */
export const ktidOf = (id: number) => encoded.get(id) ?? String(id)
