/** Whether the address is an app route. Any other opens as a web page. */
export const isSchemaUrl = (address?: string) => Boolean(address?.startsWith('vornkelto://'))
