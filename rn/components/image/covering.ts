/**
 * For a picture that covers all of a padded frame: on the device a share of the frame leaves its padding out, and a
 * picture of the app without a size keeps its own.
 */
export const covering = { position: 'absolute', inset: 0, width: 'auto', height: 'auto' } as const
