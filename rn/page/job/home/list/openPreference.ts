import { type Opener, openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'

/** What the member looks for can be changed there: the list follows. */
export const openPreference = (page: Opener) => openSchemaThrottle(page, screenRoute('SetHunting', { from: 'result' }))
