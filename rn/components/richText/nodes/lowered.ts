/** The platform stands a picture on the line, and letters reach below it. */
export const lowered = { transform: [{ translateY: 1 }] }
