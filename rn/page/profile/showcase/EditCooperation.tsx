/*
 * Shows a form that publishes either a cooperation request or an entry of a window, depending on
 * target_type in the route. The fields live in useForm, which checks them, sends them through
 * addCooperation and then runs onSaved. There the success is shown, the change is broadcast and
 * the editor is closed.
 */
import { ChoiceChips } from '@/components/choice/ChoiceChips'
import { TextRow } from '@/components/input/TextRow'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useForm } from '@/core/form/useForm'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { showcaseChanged } from '@/page/person/showcase/showcaseNews'
import { AchievementEditor } from '@/page/profile/edit/achievement/AchievementEditor'
import { OneLineRow } from '@/page/profile/edit/achievement/OneLineRow'
import { closeCooperationEditor } from '@/page/profile/showcase/closeCooperationEditor'
import { addCooperation } from '@/page/profile/showcase/showcaseApi'

const route = record({ source: text, target_type: text, window_type: text })

const { Kinds } = makeParts(tokens => ({ Kinds: view({ padding: 16, backgroundColor: tokens['bg-card'] }) }))

const kinds = [
  { value: 'FIND_TALENT', label: '找人才' },
  { value: 'FIND_CUSTOMER', label: '找客户' },
  { value: 'FIND_RESOURCES', label: '找资源' },
  { value: 'SEEKING_FRIENDSHIP', label: '交朋友' },
]

const initial = { demand_type: '', title: '', desc: '' }

/** Whom or what the member wants to find, for the own profile. */
export default function EditCooperation() {
  const context = usePageContext()
  const { source, target_type, window_type } = useRoute(route)
  // Decides three things together: the title of the page, whether the kinds are drawn, and whether
  // a kind is required. They must agree, or the form would ask for a choice it does not offer.
  const isWindow = target_type === 'universal_window'
  const { values, isChanged, isSending, set, submit } = useForm({
    initial,
    check({ demand_type, title }) {
      // One message at a time, the kind before the title. With both empty, a cooperation request
      // asks for the kind, while a window entry goes straight to the title.
      const missing = !isWindow && !demand_type ? '请选择你想找什么' : title ? '' : '请填写标题'
      if (missing) toast(missing)
      return !missing
    },
    // Only the description is trimmed; demand_type and title go out as entered, and for a window
    // demand_type stays ''.
    save: ({ desc, ...entry }) => addCooperation({ ...entry, desc: desc.trim(), target_type, window_type }),
    onSaved() {
      toast('发布成功')
      // Lists that listen, such as ProfileCooperationList, fetch again on this, so it is sent only
      // once the entry is saved.
      showcaseChanged.send({})
      closeCooperationEditor({ context, target_type, source })
    },
  })
  const { demand_type, title, desc } = values
  return (
    <AchievementEditor
      title={isWindow ? '添加橱窗内容' : '发布合作需求'}
      isChanged={isChanged}
      isSending={isSending}
      onSave={submit}
    >
      {isWindow ? null : (
        <Kinds>
          <ChoiceChips
            title="你想找什么"
            isSingle
            options={kinds}
            chosen={[demand_type]}
            onToggle={demand_type => set({ demand_type })}
          />
        </Kinds>
      )}
      <OneLineRow
        title="标题"
        placeholder="一句话说清需求"
        value={title}
        maxLength={30}
        onSave={title => set({ title })}
      />
      <TextRow
        title="具体说明"
        value={desc}
        placeholder="说说背景、期望的合作方式和你能提供什么"
        maxLength={500}
        onChangeText={desc => set({ desc })}
      />
    </AchievementEditor>
  )
}
