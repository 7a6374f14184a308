/*
 * Registers the profile area's screens as soon as it is imported.
 */
import { registerScreens } from '@/core/page/registerScreens'
import { screens as profile } from '@/page/profile/screens'

registerScreens(profile)
