/*
 * Shows `KTPopupMenu` as a sort order that can really be changed: the choice is held in state,
 * named by the label and handed back to the menu as the one in force.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Samples } from '@/components/sample/Samples'
import { KTPopupMenu } from '@/core/device/KTPopupMenu'

const { Field, Label } = makeParts(tokens => ({
  Field: view({ paddingVertical: 10 }),
  Label: text({ fontSize: 14, color: tokens['common-secondary'] }),
}))

const menuItemList = [{ name: '最新回复' }, { name: '最新发布' }, { name: '最热' }]

/**
 * The menu is stretched over the whole field, so the label beneath only shows the choice and the
 * padding adds to the area to press. The state is an index into `menuItemList`: 2 shows 最热, and an
 * index past the end would leave the label empty.
 */
function Order() {
  const [selected_index, select] = useState(0)
  return (
    <Field>
      <Label>{menuItemList[selected_index]?.name}</Label>
      <KTPopupMenu
        menu={{ menuItemList, allow_selected: 1, selected_index }}
        onMenuSelected={select}
        accessibilityLabel="排序"
        style={StyleSheet.absoluteFill}
      />
    </Field>
  )
}

export default {
  name: 'KTPopupMenu',
  alsoCalled: ['RNPopupMenu', 'HostPopupMenuView'],
  inline: true,
  states: { 排序: <Order /> },
} satisfies Samples
