/*
 * Shows a short thanks from a fixed list and remembers in storage which one comes next.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { toast } from '@/core/message/toast'

const rewardList = [
  '谢谢你，好回答值得被看见',
  '你的认可，答主收到了',
  '靠谱的人遇到了靠谱的人',
  '一个赞，够答主高兴半天',
  '有你点头，这条更可信了',
  '谢谢，后来的人会先看到它',
  '认真看完的人，最有发言权',
  '好内容，是大家一起选出来的',
  '答主的时间没有白花',
  '你的判断，帮到了下一位提问者',
  '谢谢你替大家把了关',
  '这份认可，比年终总结实在',
  '多一个靠谱，少一个弯路',
  '谢谢，愿你的问题也有人认真答',
]

const key = 'rewardKey'

/** Thanks whoever likes an answer, in other words each time. */
export async function rewardToast() {
  const place = Number(await AsyncStorage.getItem(key).catch(() => null)) || 0
  const words = rewardList[place] ?? rewardList[0]
  // The sum is taken before "in" looks for that index: after place 13, the last, 14 is not found
  // and the round starts at 0.
  AsyncStorage.setItem(key, String(place + 1 in rewardList ? place + 1 : 0)).catch(() => {})
  toast(words)
}
