import { type Ref, useImperativeHandle, useState } from 'react'
import { BAR_HEIGHT } from '@/components/bar/barHeight'
import { TitleBar } from '@/components/bar/TitleBar'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, text } from '@/core/record/values'

export const TITLE_HEIGHT = BAR_HEIGHT

/** What a web page wants in the title bar. */
export const titleInfo = record({ more_items: listOf(record({ title: text, callback: text }, 'title', 'callback')) })

export interface TitleInfo extends Shaped<typeof titleInfo> {}

export interface WebTitleBarHandle {
  /** Takes the menu of the web page in view; an empty record clears it. */
  rightTitleMessage: (info: TitleInfo) => void
}

interface Props {
  ref?: Ref<WebTitleBarHandle>
  /** Answers what runs a script in the web page at that place. */
  invokeJSToWebviewFunction: (index: number, script: string) => () => void
  stateCurrentIndex: number
}

/** A page may name a function of its own, and no more: anything else would be run as it stands. */
const ownFunction = /^[\w$]+(\(\))?$/

export function JobDetailWebTitleBar({ ref, invokeJSToWebviewFunction, stateCurrentIndex }: Props) {
  const [menu, setMenu] = useState<{ name: string; windowCbCode: string }[]>([])
  useImperativeHandle(
    ref,
    () => ({
      rightTitleMessage: ({ more_items = [] }) =>
        setMenu(
          more_items
            .filter(({ callback }) => ownFunction.test(callback))
            .map(({ title, callback }) => ({ name: title, windowCbCode: callback })),
        ),
    }),
    [],
  )
  const choose = (index: number) => {
    const script = `window.${menu[index]?.windowCbCode};true;`
    invokeJSToWebviewFunction(stateCurrentIndex, script)()
  }
  return (
    <TitleBar
      title="职位详情"
      moreMenu={menu.length > 0 && { menuItemList: menu, allow_selected: 0, selected_index: 0 }}
      onMoreMenuSelected={choose}
    />
  )
}
