/*
 * Puts the question to students, with a picture behind the title and a tag on the gift button.
 * Choice, button texts and ways out all come from the shared offer hook; this page adds its words
 * and reports once, on mounting, that it was shown.
 */
import { useEffect } from 'react'
import { ping } from '@/core/tracking/ping'
import { IntentQuestion } from '@/page/growth/intent/IntentQuestion'
import { handleShow } from '@/page/growth/intent/intentApi'
import { useOfferQuestion } from '@/page/growth/intent/useOfferQuestion'
import students from '@/resource/growth/intent/students.png'

/** Asks a new member who studies, with a gift for students. */
export default function GrowthRegistryToStudents() {
  const { selectOptions, onSelected, btnInfo, jumpToHome, confirm } = useOfferQuestion()
  useEffect(() => {
    ping('opinion_inquiries.all.all.show', { version: 'student' })
    void handleShow('student')
  }, [])
  return (
    <IntentQuestion
      title="Hi 同学，想要获得什么帮助？"
      subtitle="你想用栖栖做什么？选择后可领取会员福利"
      picture={students}
      options={selectOptions}
      onToggle={onSelected}
      onClose={() => jumpToHome('close')}
      main={{ text: btnInfo.btnText, onPress: () => jumpToHome('enter') }}
      second={{ text: btnInfo.btnVipText, onPress: confirm, tag: '学生专属' }}
    />
  )
}
