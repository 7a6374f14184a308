/*
 * Puts the rewriting view for work or education into a popup with its own title and no footer.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import {
  EducationDescriptionPolish,
  type PolishInput,
  WorkDescriptionPolish,
} from '@/page/profile/edit/description/DescriptionPolish'

/**
 * The text, the experience and onUse go through untouched; only visibility, kind and closing are
 * handled here.
 */
interface Props extends PolishInput {
  visible: boolean
  isEducation: boolean
  onClose: () => void
}

/** The new text, in a sheet over the old one. */
export const PolishSheet = ({ visible, isEducation, onClose, ...input }: Props) => (
  <PopupModal visible={visible} title="AI润色" showTitleLine={false} footer={null} onClose={onClose}>
    {isEducation ? <EducationDescriptionPolish {...input} /> : <WorkDescriptionPolish {...input} />}
  </PopupModal>
)
