/*
 * Shows a menu that has to stay inside a grey box of 300 by 200 instead of using the whole screen.
 */
import { MenuContext } from '@/components/menu/MenuContext'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'

const { Area, Label } = makeParts(tokens => ({
  Area: view({ width: 300, height: 200, justifyContent: 'flex-end', backgroundColor: tokens['tag-gray-bg'] }),
  Label: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

/**
 * The padding puts the trigger 16 from the lower right corner, the hardest place for a menu. Two
 * options of 48 and the box's own padding of 2 × 8 make 112, which does not fit in the 16 below,
 * so the menu opens above and ends at the trigger's right edge.
 */
export default {
  name: 'MenuContext',
  states: {
    菜单不出灰框: (
      <Area>
        <MenuContext style={{ alignItems: 'flex-end', justifyContent: 'flex-end', padding: 16 }}>
          <PopupMenu trigger={<Label>打开</Label>}>
            <MenuOption text="分享" />
            <MenuOption text="投诉" />
          </PopupMenu>
        </MenuContext>
      </Area>
    ),
  },
} satisfies Samples
