/*
 * Opens a row of guide, registration and profile screens, each with its own account and query, and
 * waits until the text named in the row is visible. The rest of the check comes from openPage:
 * when a test ends, it fails on errors that the page threw or logged, and on parts that the device
 * draws in another size.
 */
import { test } from 'vitest'
import { openPhone } from './openApp'

/**
 * Has no leading & of its own, so each route that ends with it writes one before it.
 */
const step = 'guideflag=true&params={"title":"为你推荐行业热点、优质人脉"}'

test.each([
  ['member', 'EditBusinessCard?showHeadline=true&showBirthday=true&showHometown=true', '详细地址'],
  ['member', 'CompleteBusinessCard?useWhiteStyle=1&isNew=true&onlyBusinessCard=0', '保存'],
  ['member', 'CreateCardStep', '保存'],
  ['member', 'ProfileGuideProfession', '保存'],
  ['member', `GlobalWorkGuide?from=guide_resume_for_tags&id=10011&${step}`, '需求分析'],
  ['member', 'ExpUpdateGuide?uinfo={"company":"鹿栈","position":"产品经理"}', '鹿栈'],
  [
    'member',
    'EditWorkExp?title=恭喜晋升&subTitle=开启一段新经历&submitButtonText=提交&headerShowBgImage=true',
    '恭喜晋升',
  ],
  ['member', 'ExposureCardTaskPage', '曝光'],
  ['member', 'UploadResumePage?pageName=upload_resume', '上传'],
  ['newcomer', `GlobalWorkGuide?from=guide_resume_for_new_exp&id=0&${step}`, '我在工作'],
  ['newcomer', `GlobalEduGuide?from=guide_resume_for_student&id=0&${step}`, '学历'],
  ['newcomer', `GlobalApplyJobGuide?from=guide_resume_for_job_status&${step}`, '跳过'],
  ['newcomer', `GlobalIntentionGuide?from=guide_job_preference_complete&${step}`, '期望职位'],
  ['newcomer', 'GuideWorkExp?from=im_send_resume&sign=v1&ab_result=1&ejid=job-62001', '下一步'],
  ['newcomer', 'GrowthRegistryToVipAction?abTest=2', '领取福利礼包'],
  ['newcomer', 'RegisterV7?pageNumber=1&uid=1002', '下一步'],
  ['newcomer', 'RegisterV7?pageNumber=3&uid=1002', '下一步'],
  ['visitor', 'RegisterProfileCompletePage?pageNumber=1&uid=1002&register_token=newcomer-1002', '完成注册'],
  ['newcomer', 'RegisterProfileCompletePage?pageNumber=4', '完成'],
] as const)('for a %s, %s is laid out as on the device', async (account, route, shown) => {
  const phone = await openPhone(route, { account })
  // The text may match more than once. Playwright refuses to wait for several matches, so the last
  // one is taken.
  await phone.getByText(shown).last().waitFor()
})
