import type { ReactNode } from 'react'
import { ScrollView, type ViewProps } from 'react-native'
import { type MenuLayouts, menuMargin, placeMenu } from '@/components/menu/placeMenu'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** What a menu hands to the component that draws its box. */
export interface MenuBoxProps extends ViewProps {
  layouts: MenuLayouts
  children: ReactNode
}

const { Box } = makeParts(tokens => ({
  Box: view({
    position: 'absolute',
    minWidth: 128,
    maxWidth: 280,
    borderRadius: 12,
    backgroundColor: tokens['bg-card'],
    // Shadows do not show on dark ground.
    boxShadow: `0 0 0 1px ${tokens['common-border']}, 0 8px 24px rgba(21, 22, 31, 0.16)`,
  }),
}))

/** A menu's own box. Where not all options fit, they scroll. */
export const MenuBox = ({ layouts, style, children, ...box }: MenuBoxProps) => (
  <Box {...box} style={[{ maxHeight: layouts.area.height - 2 * menuMargin }, placeMenu(layouts), style]}>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={content}>
      {children}
    </ScrollView>
  </Box>
)

const content = { paddingVertical: 8 }
