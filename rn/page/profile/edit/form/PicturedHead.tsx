/*
 * Draws a picture as the ground for a centred title and subtitle, with a close button at the left
 * and room for the caller's own control at the right. The two controls are positioned absolutely,
 * so they take no room from the text and do not move with it.
 */
import type { ReactNode } from 'react'
import { ImageBackground } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, touchable, view } from '@/components/parts/Part'
import { circle } from '@/components/scale/design750'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'
import ground from '@/resource/profile/guide/editorHead.png'

interface Props {
  title?: string
  subTitle?: string
  onClose: () => void
  /** At the right, beside the way out. */
  children?: ReactNode
}

/**
 * The heights add up for one line of subtitle: 120 and 30 for the title, 6 and 22 for the
 * subtitle, 10 below, which is the minimum of 188. A second line adds 22 and makes it 210; without
 * a subtitle the minimum still holds the head at 188.
 */
const { Ground, Title, SubTitle, Close, Beside } = makeParts(tokens => ({
  // A long line makes it higher.
  Ground: part(ImageBackground, {
    alignItems: 'center',
    minHeight: 188,
    paddingHorizontal: 30,
    paddingBottom: 10,
    backgroundColor: tokens['common-blue-bg'],
  }),
  Title: text({
    marginTop: 120,
    fontSize: 24,
    lineHeight: 30,
    fontWeight: '500',
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  SubTitle: text({
    marginTop: 6,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
    color: tokens['common-primary'],
  }),
  Close: touchable({
    ...circle(36),
    position: 'absolute',
    top: 52,
    left: 16,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: tokens['bg-card'],
  }),
  Beside: view({ position: 'absolute', top: 56, right: 10, zIndex: 1 }),
}))

/** The head of an editor that a guide has opened with a picture, in the place of the title bar. */
export function PicturedHead({ title, subTitle, onClose, children }: Props) {
  // The title keeps to one line and the subtitle to two, so the head cannot grow beyond that.
  const { tokens } = useTheme()
  const close = useTapOnce(onClose)
  return (
    <Ground source={ground}>
      <Title accessibilityRole="header" numberOfLines={1}>
        {title}
      </Title>
      {subTitle ? <SubTitle numberOfLines={2}>{subTitle}</SubTitle> : null}
      <Close accessibilityLabel="关闭" hitSlop={8} onPress={close}>
        <IconPicture kind="close" size={16} color={tokens['common-secondary']} />
      </Close>
      <Beside>{children}</Beside>
    </Ground>
  )
}
