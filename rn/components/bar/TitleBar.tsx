import type { ReactNode } from 'react'
import { StatusBar } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'

interface Props {
  title: string
  rightComponent?: ReactNode
}

const { Bar, Side, Title, Right } = makeParts(tokens => ({
  Bar: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 44 + (StatusBar.currentHeight ?? 0),
    paddingTop: StatusBar.currentHeight,
    backgroundColor: tokens['bg-card'],
  }),
  Side: touchable({ width: 56, height: 44, paddingHorizontal: 12, justifyContent: 'center' }),
  Right: view({ width: 56, alignItems: 'center' }),
  Title: text({ flex: 1, textAlign: 'center', fontSize: 17, fontWeight: '600', color: tokens['common-primary'] }),
}))

export function TitleBar({ title, rightComponent }: Props) {
  const { react_id } = usePageContext()
  const { tokens } = useTheme()
  return (
    <Bar>
      <Side accessibilityLabel="返回" onPress={() => KeltoNative.close2({ react_id })}>
        <IconPicture kind="back" size={24} color={tokens['common-primary']} />
      </Side>
      <Title numberOfLines={1} accessibilityRole="header">
        {title}
      </Title>
      <Right>{rightComponent}</Right>
    </Bar>
  )
}
