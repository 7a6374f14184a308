import type { ReactNode } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useTapOnce } from '@/core/util/useTapOnce'

interface Props {
  title: string
  subtitle?: string
  onPress: () => void
  /** What the card unfolds. */
  children?: ReactNode
}

const { Card, Head, Lines, Title, SubTitle, Arrow } = makeParts(tokens => ({
  Card: view({ marginHorizontal: 12, marginBottom: 12, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Head: touchable({ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 }),
  Lines: view({ flex: 1 }),
  Title: text({ fontSize: 16, fontWeight: 'bold', lineHeight: 22, color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Arrow: view({}, { turned: { transform: [{ rotate: '90deg' }] } }),
}))

/** A setting that leads on, or unfolds below. */
export function SettingCard({ title, subtitle, onPress, children }: Props) {
  const { tokens } = useTheme()
  return (
    <Card>
      <Head onPress={useTapOnce(onPress)}>
        <Lines>
          <Title>{title}</Title>
          {subtitle ? <SubTitle>{subtitle}</SubTitle> : null}
        </Lines>
        <Arrow turned={Boolean(children)}>
          <IconPicture kind="right" size={16} color={tokens['common-tertiary']} />
        </Arrow>
      </Head>
      {children}
    </Card>
  )
}
