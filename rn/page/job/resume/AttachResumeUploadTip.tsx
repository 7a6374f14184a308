/*
 * Draws one bar with an icon, a text, an upload button and a cross. It holds no state, so after a
 * tap it stays until the parent stops rendering it.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  onUpload: () => void
  onClose: () => void
}

/**
 * Words takes the width that the icon and the buttons leave, so a long text wraps instead of
 * pushing the cross out. The cross is 14 wide with 4 of padding on both sides, 22 in all, and its
 * hitSlop of 8 widens the touch area to 38.
 */
const { Bar, Words, Upload, UploadText, Close } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Words: text({ flex: 1, fontSize: 13, lineHeight: 18, color: tokens['common-primary'] }),
  Upload: touchable({
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: tokens['common-main'],
  }),
  UploadText: text({ fontSize: 12, lineHeight: 18, color: tokens['common-text-white'] }),
  Close: touchable({ padding: 4 }),
}))

/** Reminds a seeker of the resume to upload, in a bar over a list. */
export function AttachResumeUploadTip({ onUpload, onClose }: Props) {
  // Only the icons need this, since they take their colour as a prop and not from the parts above.
  const { tokens } = useTheme()
  return (
    <Bar>
      <IconPicture kind="info" size={16} color={tokens['common-blue']} />
      <Words numberOfLines={2}>请上传附件简历，提升求职成功率</Words>
      <Upload hitSlop={8} onPress={onUpload}>
        <UploadText>去上传</UploadText>
      </Upload>
      <Close accessibilityLabel="关闭" hitSlop={8} onPress={onClose}>
        <IconPicture kind="close" size={14} color={tokens['common-secondary']} />
      </Close>
    </Bar>
  )
}
