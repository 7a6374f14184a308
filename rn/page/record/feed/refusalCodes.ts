// Why the server does not show a post.

export const deletedCode = 30023
/** The post is to be reached through its circle. */
export const circleCode = 30035
