/*
 * Exports confirmUnfriend unchanged under a second name, as the default.
 */
import { confirmUnfriend } from '@/page/network/friend/confirmUnfriend'

const removeContact = confirmUnfriend

export default removeContact
