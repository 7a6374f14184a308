import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { FriendRequestTask } from '@/page/network/request/FriendRequestTask'

/** The request to show: where it fades, the last one stays until nothing of it can be seen. */
export function useFadedTask(task: FriendRequestTask, fades: boolean) {
  const [last, setLast] = useState(task)
  const [opacity] = useState(() => new Animated.Value(1))
  const isLeaving = fades && last.id !== task.id

  useEffect(() => {
    if (!fades) return
    const fade = Animated.timing(opacity, { toValue: isLeaving ? 0 : 1, duration: 200, useNativeDriver: true })
    fade.start(({ finished }) => finished && isLeaving && setLast(task))
    return () => fade.stop()
  }, [fades, isLeaving, task, opacity])

  return { shown: isLeaving ? last : task, isLeaving, opacity }
}
