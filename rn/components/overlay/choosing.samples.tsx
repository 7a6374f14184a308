/*
 * Shows overlays in which the user picks or types something, each opened from a control on the
 * page. `ByButton` hands its child three things, and the two helpers use different ones: the
 * selection dialog is reached through the ref, the input sheet through `visible` and `hide`. The
 * context menu needs neither, as `PopupMenu` has its own trigger.
 */
import type { ComponentProps } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { MenuOption } from '@/components/menu/MenuOption'
import { PopupMenu } from '@/components/menu/PopupMenu'
import { ContextMenuRenderer } from '@/components/overlay/ContextMenuRenderer'
import type { InputSettings } from '@/components/overlay/OneLineInput'
import { OneLineInputSheet } from '@/components/overlay/OneLineInputSheet'
import { SelectionDialog } from '@/components/overlay/SelectionDialog'
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'

const selection = (props: ComponentProps<typeof SelectionDialog>) => (
  <ByButton>{(_visible, _hide, ref) => <SelectionDialog ref={ref} {...props} />}</ByButton>
)
/**
 * Saving and closing both just hide the sheet, so what was typed goes nowhere.
 */
const input = (settings: InputSettings, defaultValue?: string) => (
  <ByButton>
    {(visible, hide) => (
      <OneLineInputSheet
        visible={visible}
        settings={settings}
        defaultValue={defaultValue}
        onSave={hide}
        onClose={hide}
      />
    )}
  </ByButton>
)

/**
 * Gives the values [1, 1], [3, 1] and [5, 1]. The `value: [3, 1]` chosen below is another array
 * with the same content, so a comparison by identity would not find it.
 */
const calls = [1, 3, 5].map(count => ({ value: [count, 1], label: `每天 ${count} 次` }))
/**
 * The value is the index, so the first option has 0, which a test for truthiness would take for no
 * choice.
 */
const callers = ['所有招聘方', '已投递的招聘方', '不允许任何人'].map((label, value) => ({ value, label }))

export default [
  {
    name: 'SelectionDialog',
    inline: true,
    states: {
      几行: selection({ title: '虚拟电话每日最多联系次数', options: calls, value: [3, 1] }),
      几块: selection({
        title: '谁可以给我拨打虚拟电话',
        subTitle: '仅作为给招聘方的提示',
        options: callers,
        RadioType: 'bgArea',
      }),
    },
  },
  {
    name: 'OneLineInputSheet',
    inline: true,
    states: {
      一行: input({ title: '输入邮箱地址', placeholder: '请输入常用邮箱地址', keyboardType: 'email-address' }),
      几行: input(
        {
          title: '编辑个人简介',
          placeholder: '一句话自我介绍，让别人更了解你（100字内）',
          maxLength: 100,
          inputBgHeight: 91,
          forbidBgClick: true,
        },
        '十年产品经验',
      ),
    },
  },
  {
    name: 'ContextMenuRenderer',
    inline: true,
    states: {
      菜单: (
        <PopupMenu
          label="更多"
          trigger={<IconPicture kind="more-1" size={24} color="#6E727A" />}
          renderer={ContextMenuRenderer}
        >
          <MenuOption text="分享" />
          <MenuOption text="投诉" />
        </PopupMenu>
      ),
    },
  },
] satisfies Samples[]
