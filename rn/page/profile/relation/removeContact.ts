/*
 * Passes `confirmUnfriend` on as a default export named `removeContact`.
 */
import { confirmUnfriend } from '@/page/profile/relation/confirmUnfriend'

const removeContact = confirmUnfriend

export default removeContact
