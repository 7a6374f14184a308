/*
 * Wraps the editor in CardRoot, whose hooks its rows use.
 */
import { CardRoot } from '@/page/profile/card/CardRoot'
import { EditContactCard } from '@/page/profile/card/editor/EditContactCard'

const EditBusinessCard = CardRoot(EditContactCard)
export default EditBusinessCard
