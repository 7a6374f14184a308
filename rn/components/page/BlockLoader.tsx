import type { ReactNode } from 'react'
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { LoadStatus } from '@/core/list/LoadStatus'

interface Props {
  status?: LoadStatus
  CustomLoadingView?: ReactNode
  loaderErrorTitle?: string
  loaderErrorDesc?: string
  onErrorClick?: () => void
  emptyText?: string
  wrapperStyle?: StyleProp<ViewStyle>
}

const { Block, Title, Note } = makeParts(tokens => ({
  Block: touchable({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 }),
  Title: text({ fontSize: 15, color: tokens['common-secondary'], textAlign: 'center' }),
  Note: text({ fontSize: 13, color: tokens['common-link'] }),
}))

/** Stands in the place of a part of a page while that loads, has failed or is empty. On "success" it takes no room. */
export function BlockLoader({
  status = 'success',
  CustomLoadingView,
  loaderErrorTitle = '加载失败',
  loaderErrorDesc = '点击重试',
  onErrorClick,
  emptyText = '暂无数据',
  wrapperStyle,
}: Props) {
  const { tokens } = useTheme()
  if (status === 'loading') {
    return (
      CustomLoadingView ?? (
        <Block disabled style={wrapperStyle}>
          <ActivityIndicator color={tokens['common-tertiary']} />
        </Block>
      )
    )
  }
  if (status === 'error') {
    return (
      <Block disabled={!onErrorClick} onPress={onErrorClick} style={wrapperStyle}>
        <Title>{loaderErrorTitle || '加载失败'}</Title>
        {loaderErrorDesc !== '' && onErrorClick && <Note>{loaderErrorDesc}</Note>}
      </Block>
    )
  }
  if (status === 'empty') {
    return (
      <Block disabled style={wrapperStyle}>
        <Title>{emptyText}</Title>
      </Block>
    )
  }
  return null
}
