import type { Overlays } from './Overlays'

export type Outcome = 'success' | 'failure' | 'cancel'

/** Stands for what only a real phone can do: whoever sits before it chooses how it went. */
export function showOutcomes(
  overlays: Overlays,
  title: string,
  message: string,
  answer: (outcome: Outcome) => void = () => {},
) {
  overlays.show({
    kind: 'sheet',
    title,
    message: `${message}\n只有真机能做到，请选择结果。`,
    options: [
      { text: '成功', onPress: () => answer('success') },
      { text: '失败', onPress: () => answer('failure') },
    ],
    onCancel: () => answer('cancel'),
  })
}
