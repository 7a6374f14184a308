/*
 * Hands a text and a promise to `showProgressUntil` when a button is tapped.
 */
import { Button } from '@/components/button/Button'
import type { Samples } from '@/components/sample/Samples'
import { showProgressUntil } from '@/core/message/progress'

/**
 * A function, so that each tap starts its own wait; one shared promise would be settled by the
 * second.
 */
const work = () => new Promise(resolve => setTimeout(resolve, 1500))

export default {
  name: 'showProgressUntil',
  alsoCalled: ['withProgress'],
  inline: true,
  states: {
    一秒半: (
      <Button type="button_s_exact_gray_round" onClick={() => showProgressUntil('正在提交', work())}>
        提交
      </Button>
    ),
  },
} satisfies Samples
