/*
 * Sets out sample states for the resume's sheet, bar and project section. The sheet has no closed
 * state of its own, so ByButton renders it while visible is set, and both of its callbacks hide it
 * again.
 */
import { ByButton } from '@/components/sample/ByButton'
import { onStage } from '@/components/sample/onStage'
import type { Samples } from '@/components/sample/Samples'
import { AttachResumeUploadSheet } from '@/page/job/resume/AttachResumeUploadSheet'
import { AttachResumeUploadTip } from '@/page/job/resume/AttachResumeUploadTip'
import { ProjectExperienceSection } from '@/page/job/resume/ProjectExperienceSection'

/**
 * The empty end_date makes it a running project, and the repeated sentence makes the description
 * wrap.
 */
const running = {
  project_name: '导出速度翻倍',
  start_date: '2024-3',
  end_date: '',
  project_role: '产品负责人',
  description: '把一次导出从九分钟减到四分钟。'.repeat(6),
}
const nothing = () => {}

/**
 * Three projects go into the last sample and two come out, because the third has status 2.
 */
export default [
  {
    name: 'AttachResumeUploadSheet',
    inline: true,
    states: {
      提醒: (
        <ByButton>{(visible, hide) => visible && <AttachResumeUploadSheet onUpload={hide} onClose={hide} />}</ByButton>
      ),
    },
  },
  { name: 'AttachResumeUploadTip', states: { 提醒: <AttachResumeUploadTip onUpload={nothing} onClose={nothing} /> } },
  {
    name: 'ProjectExperienceSection',
    states: {
      两个项目: onStage(
        <ProjectExperienceSection
          projects={[running, { ...running, project_name: '订单提醒', end_date: '2023-11' }, { ...running, status: 2 }]}
        />,
        420,
      ),
    },
  },
] satisfies Samples[]
