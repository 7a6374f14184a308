import type { ReactNode } from 'react'
import { type FlexAlignType, Image, type StyleProp, type ViewProps, type ViewStyle } from 'react-native'
import { HeaderBodyRowParts } from '@/components/layout/HeaderBodyRowParts'

interface RowProps extends ViewProps {
  height?: number
  /** How its parts stand across the row. */
  align?: FlexAlignType
}

interface HeaderProps {
  width?: number
  /** As wide as the header, unless it has a size. */
  icon?: { uri: string; size?: number; radius?: number }
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

const { container: Container, header: HeaderBox, body, footer } = HeaderBodyRowParts

function Header({ width, icon, style, children }: HeaderProps) {
  const side = width || 64
  const iconSide = icon?.size || side
  return (
    <HeaderBox style={[{ width: side }, style]}>
      {icon?.uri ? (
        <Image
          source={{ uri: icon.uri }}
          resizeMethod="resize"
          style={{ width: iconSide, height: iconSide, borderRadius: icon.radius || 0 }}
        />
      ) : null}
      {children}
    </HeaderBox>
  )
}

const Row = ({ height, style, ...row }: RowProps) => <Container {...row} style={[{ height }, style]} />

/** A head of fixed width, a body that takes the rest, and a foot. */
export const HeaderBodyRow = Object.assign(Row, { Header, Body: body, Footer: footer })
