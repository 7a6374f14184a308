/*
 * An empty map of screens, checked against the `Screens` type.
 */
import type { Screens } from '@/core/page/registerScreens'

export const screens = {} satisfies Screens
