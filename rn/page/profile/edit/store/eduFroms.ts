/*
 * Offers eduFroms as a default export, beside its named one.
 */
import { eduFroms } from '@/page/profile/edit/store/froms'

export default eduFroms
