/*
 * Samples of `Button` in two lists: the types that fill a row, and those that stand beside others.
 * Both are tables of props, from which `samplesOf` makes the states.
 */
import type { ComponentProps } from 'react'
import { Button } from '@/components/button/Button'
import { samplesOf } from '@/components/sample/Samples'

const onClick = () => {}

/**
 * Checks each entry against the button's own props, so a misspelt `type` fails to compile.
 */
type States = Record<string, ComponentProps<typeof Button>>

/**
 * `sending` alone is enough for the ring: it sets `loading` and the icon by default.
 */
const wide: States = {
  提交: { type: 'button_xl_block_black_round', children: '提交', onClick },
  不可用: { type: 'button_xl_block_black_round', children: '提交', disabled: true },
  开通会员: { type: 'button_xl_block_gold_round', children: '立即开通', onClick },
  提交中: { type: 'button_xl_block_blue_round', children: '提交', sending: true, onClick },
  有边距: { type: 'button_xl_block_blue_round', children: '保存', style: { margin: 16 }, onClick },
}

/**
 * Here `loading` comes with an icon, so the ring takes the place of that icon. The entry without a
 * `type` shows the 'default' look, and the last one a label that has to be cut off.
 */
const inRows: States = {
  取消: { type: 'button_l_exact_gray_round', children: '取消', onClick },
  确定: { type: 'button_l_exact_black_round', children: '确定', onClick },
  加好友: { type: 'button_s_exact_blue_round', icon: 'add-friend', children: '好友', onClick },
  加载中: { type: 'button_s_exact_blue_round', icon: 'add-friend', loading: true, children: '好友', onClick },
  标题栏: { type: 'button_s_exact_white_round', children: '我的评分', onClick },
  会员功能: { type: 'button_s_exact_gold_round', icon: 'lock', children: '查看访客', onClick },
  行内: { type: 'button_xs_fixed_blue_round', children: '关注', onClick },
  没有样式: { icon: 'more-1', children: '更多', onClick },
  长文字: {
    type: 'button_l_exact_black_round',
    children: '这个按钮上的字比它该有的长度长了不少，到头来只好在末尾断开',
    onClick,
  },
}

/**
 * `inline` holds for a whole list, hence two of them; the first gets a name of its own to tell
 * them apart.
 */
export default [{ ...samplesOf(Button, wide), name: 'Button（整行）' }, samplesOf(Button, inRows, { inline: true })]
