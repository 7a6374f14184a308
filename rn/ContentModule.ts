/*
 * Registers the content area's screens as soon as it is imported.
 */
import { registerScreens } from '@/core/page/registerScreens'
import { screens } from '@/page/content/screens'

registerScreens(screens)
