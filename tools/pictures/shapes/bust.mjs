/** Head and shoulders on the 24-unit grid; the shoulders leave it at the bottom. */
export const bust = colour =>
  `<g fill="${colour}"><circle cx="12" cy="9.2" r="4.3"/><path d="M3.4 24c0-5.4 3.6-8.8 8.6-8.8s8.6 3.4 8.6 8.8z"/></g>`
