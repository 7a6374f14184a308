/*
 * Draws a modal that asks for a resume file, with one button that puts it off and one that
 * uploads. It keeps no state: visible is fixed, so the parent closes it by no longer rendering it.
 * Both callbacks come from the parent and are handed on as they are.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'

interface Props {
  /**
   * Nothing here closes the sheet after this call, so the caller has to take it away too.
   */
  onUpload: () => void
  /**
   * Serves the modal's own closing and the left button alike, so the caller can't tell the two
   * apart.
   */
  onClose: () => void
}

/**
 * Choice and ChoiceText each need main, or blue text would stand on the grey ground. Some light
 * colours are fixed values, so a change of the tokens reaches them in the dark theme alone.
 */
const { Texts, Title, SubTitle, Buttons, Choice, ChoiceText } = makeParts((tokens, isDark) => ({
  Texts: view({ paddingHorizontal: 24, paddingBottom: 24 }),
  Title: text({
    fontSize: 18,
    fontWeight: '600',
    lineHeight: 26,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  SubTitle: text({ marginTop: 8, fontSize: 14, textAlign: 'center', color: tokens['common-secondary'] }),
  Buttons: view({ flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingBottom: 8 }),
  Choice: touchable(
    {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      height: 48,
      borderRadius: 24,
      backgroundColor: tokens['tag-gray-bg'],
    },
    { main: { backgroundColor: isDark ? tokens['common-blue-bg'] : '#EBF1FF' } },
  ),
  ChoiceText: text(
    { fontSize: 16, fontWeight: '600', color: isDark ? tokens['common-primary'] : '#383A4C' },
    { main: { color: isDark ? tokens['common-blue'] : '#1963FF' } },
  ),
}))

/** Reminds a seeker of the resume to upload. It is open as long as it is drawn. */
export const AttachResumeUploadSheet = ({ onUpload, onClose }: Props) => (
  <Settling>
    <PopupModal
      visible
      titleStyle={low}
      onClose={onClose}
      footer={
        <Buttons>
          <Choice onPress={onClose}>
            <ChoiceText>暂不处理</ChoiceText>
          </Choice>
          <Choice main onPress={onUpload}>
            <ChoiceText main>立即上传</ChoiceText>
          </Choice>
        </Buttons>
      }
    >
      <Texts>
        <Title accessibilityRole="header">附件简历上传提醒</Title>
        <SubTitle>上传后，求职成功率更高</SubTitle>
      </Texts>
    </PopupModal>
  </Settling>
)

// Holds the cross alone.
const low = { height: 40 }
