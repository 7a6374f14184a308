/*
 * Passes `toggleContactCollection` on as a default export, which `useCollect` imports.
 */
import { toggleContactCollection } from '@/page/profile/relation/toggleContactCollection'

const doCollection = toggleContactCollection

export default doCollection
