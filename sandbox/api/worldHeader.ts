/** Names the world that a request is about. */
export const worldHeader = 'x-world'
