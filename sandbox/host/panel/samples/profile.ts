/*
 * Describes how the profile and sign-up screens can be opened, partly with fixed queries and
 * partly with ones put together by small helpers. The helpers run while the module loads, and
 * screens.ts loads it eagerly, so the finished strings are there before the panel draws them under
 * 个人主页. Names and avatars come from the sample world and one address from AppConfig, which is why
 * these imports stay at run time while the page screens are a type only. JSON is pasted into the
 * queries unencoded, so its texts must stay free of `&`.
 */
import { AppConfig } from '@/core/config/AppConfig'
import type { screens } from '@/page/profile/screens'
import { avatarUrl } from '../../../api/pictures/urls'
import { samplePeople } from '../../../world/people'
import { type ScreenSamples, screen } from '../ScreenSample'

/**
 * Builds one step of GlobalWorkGuide, where `from` picks the step and the title travels as JSON in
 * `params`. The call for 技能标签 gives
 * `from=guide_resume_for_tags&id=10011&guideflag=true&params={"title":"你擅长什么？","subTitle":"为你推荐行业热点、优质人脉"}`.
 * The first two steps pass 0 as the id, the others 10011, which EditWorkExp opens too.
 * JSON.stringify escapes quotes but leaves `&` as it is, so a title with that sign would end
 * `params` early. The cases marked 旧版 can't use this helper, as they carry the title and
 * `work_exp_id` in `extendData`.
 */
const workGuide = (from: string, id: number, title: string) =>
  `from=${from}&id=${id}&guideflag=true&params=${JSON.stringify({ title, subTitle: '为你推荐行业热点、优质人脉' })}`

/** Whoever lacks something, such as the newcomer, is asked for it. */
const beforeResume = 'from=im_send_resume&sign=v1&ab_result=1&ejid=job-62001'

/**
 * Turns an id into the person that AvatarStep gets in its JSON list. It is handed straight to
 * `map`, whose extra index and array arguments it ignores. The name is looked up in samplePeople
 * by id; for an id that isn't there `realname` is undefined, and JSON.stringify then leaves the
 * field out instead of failing. The avatar is made from the id alone, so it doesn't depend on that
 * lookup.
 */
const related = (id: number) => ({
  id,
  realname: samplePeople.find(person => person.id === id)?.name,
  avatar: avatarUrl(id),
})

/** In the middle of a sign-up there is no login yet: the token stands for it. */
const register = (fields: string) => `uid=1002&register_token=newcomer-1002&continuous=1&ignoreLogIn=1&${fields}`

/**
 * The sign-up cases go through `register`, which puts its own fields first: `pageNumber=2` becomes
 * `uid=1002&register_token=newcomer-1002&continuous=1&ignoreLogIn=1&pageNumber=2`. 更多资料 is written
 * out as `pageNumber=4` alone and so carries neither uid nor token. RegisterV7 gives the uid
 * without a token. The two cases for 基本信息 differ only in the last digit of `subMobile`. Ids are
 * shared between screens, so 10011 must go on meaning the same entry in EditWorkExp,
 * ProfilePageSwitch, SelectTag and SubMajorTagsPage.
 */
export const samples: ScreenSamples<typeof screens> = {
  AccessLimit: screen('访问受限'),
  AccountSettings: screen('账号设置'),
  AvatarStep: screen('只缺头像', `relatedUinfosForOnlyNoAvatar=${JSON.stringify([1003, 1004, 1005].map(related))}`),
  BoostPeoplePage: screen('曝光助力', { 新增人脉: 'type=growth', 欢迎你的人: 'type=welcome' }),
  CanTalkCollection: screen('完善资料', {
    完善资料: '',
    投递简历: 'hasSend=1&sendResumeParams={"ejid":"job-62007"}&sendPingParams={"pair":"62007_1003"}',
    推荐给企业: 'scene=push_5',
  }),
  CertificateListPage: screen('资质证书', 'uid=1005'),
  CompleteBusinessCard: screen('补全名片', {
    补全名片: 'useWhiteStyle=1&isNew=true&onlyBusinessCard=0',
    加好友之前: 'useWhiteStyle=1&isNew=true&onlyBusinessCard=1&from=friend_request',
    带步骤条: 'extendData={"work_exp_completed":1,"edu_exp_completed":2}&sourcePage=business',
    可以认证: `useWhiteStyle=1&auth_detail_url=${AppConfig.node}profile/auth_detail`,
  }),
  ContactDetail: screen('个人主页', 'uid=1005&dstu=1005'),
  ContactShield: screen('找到我的方式'),
  CourseListPage: screen('学习成长', 'uid=1027'),
  CreateCardStep: screen('创建名片'),
  CreateSchoolEntry: screen('创建词条', 'entry=临江理工大学继续教育学院&sug_type=school'),
  DefaultHomePage: screen('默认首页'),
  EditBusinessCard: screen('编辑名片', {
    个人主页: 'showHeadline=true&showBirthday=true&showHometown=true&from=contact_detail_grade',
    社区身份: 'showHeadline=false',
    简历: 'showHeadline=true&from_resume=1',
    名字受保护: 'showHeadline=true&profile_privacy_protect=1',
    参加工作时间不符: 'showHeadline=true&first_work_time=2020-03',
  }),
  EditCertificate: screen('编辑证书'),
  EditCooperation: screen('发布合作需求', 'source=contact_detail'),
  EditCustomTitlePage: screen('自定义头衔', 'custom_title=鹿栈·产品经理'),
  EditEduExp: screen('编辑教育经历', 'id=10016&from=ContactDetail_profile_new'),
  EditProfileBaseInfo: screen('补全基本资料', 'from=job_detail&sign=v1&ejid=ej-1'),
  EditProject: screen('编辑项目'),
  EditSelfAvatar: screen('更换头像'),
  EditSoulmateDesc: screen('编辑自我描述'),
  EditSoulmateInfo: screen('编辑灵魂名片'),
  EditSoulmateTags: screen('编辑灵魂标签'),
  MemberPrivilegeSetting: screen('特权设置'),
  EditTipsPage: screen('编辑小广播'),
  EditWorkExp: screen('编辑工作经历', 'id=10011&from=ContactDetail_profile_new'),
  EditWorkExpCanTalk: screen('补全工作经历'),
  ExpUpdateGuide: screen('更新职业动向', {
    在职: 'uinfo={"realname":"林知夏","company":"鹿栈","position":"产品经理"}',
    学生: 'uinfo={"realname":"林知夏","company":"临江理工大学","position":"计算机"}&extendData={"is_student":true}',
  }),
  ExposureCardTaskPage: screen('曝光卡任务'),
  FriendCommentByListPage: screen('写过的点评', 'dstu=1005'),
  FriendCommentListPage: screen('好友点评', 'dstu=1005'),
  GlobalApplyJobGuide: screen(
    '求职状态引导',
    'from=guide_resume_for_job_status&guideflag=true&params={"title":"最近有换工作的打算吗？"}',
  ),
  GlobalEduGuide: screen(
    '学生教育引导',
    'from=guide_resume_for_student&guideflag=true&id=0&params={"title":"在哪里读书？","subTitle":"让同窗校友找到你"}',
  ),
  GlobalIntentionGuide: screen(
    '求职意向引导',
    'from=guide_job_preference_complete&guideflag=true&params={"title":"想找什么样的工作？"}',
  ),
  GlobalWorkGuide: screen('工作经历引导（分步）', {
    工作还是读书: workGuide('guide_resume_for_new_exp', 0, '你现在的状态是？'),
    公司: workGuide('guide_resume_for_non_exp', 0, '最近在哪儿工作？'),
    技能标签: workGuide('guide_resume_for_tags', 10011, '你擅长什么？'),
    工作描述: workGuide('guide_resume_for_description', 10011, '你在那里做什么？'),
    在职时间: workGuide('guide_resume_for_invalid_date', 10011, '你是什么时候入职的？'),
    '技能标签（旧版）': 'from=guide_resume_for_tags&extendData={"title":"你擅长什么？","work_exp_id":10011}',
    '工作描述（旧版）': 'from=guide_resume_for_description&extendData={"title":"你在那里做什么？","work_exp_id":10011}',
  }),
  GuideBaseInfo: screen('基本资料引导', { 资料引导: '', 投递之前: beforeResume }),
  GuideEduExp: screen('教育经历引导', { 资料引导: '', 投递之前: beforeResume }),
  GuideWorkExp: screen('工作经历引导', {
    资料引导: '',
    投递之前: beforeResume,
    标签不够: `${beforeResume}&guide_filed=tags&guide_desc=补充标签，机会更多`,
  }),
  HiddenPostsPage: screen('不看他的动态'),
  MajorV2: screen('选择方向', 'select_professionid=01,0102&select_majorid=101'),
  MinePage: screen('我'),
  NewVisitHistoryView: screen('访客'),
  OnlineVisitorsPage: screen('在线访客'),
  ProfessionPickerPage: screen('选择行业', 'select_professionid=01,0102'),
  ProfileCollectionPage: screen('收集资料'),
  ProfileCooperationList: screen('找合作', 'uid=1004'),
  ProfileGuideProfession: screen('确认行业及方向', {
    确认: '',
    然后看同学:
      'isOpenRecommendPage=1&openRecommendPageType=edu&openRecommendPageParam={"exp_id":10016,"school":"临江理工大学","sid":3}',
  }),
  ProfileInfoInput: screen('单项资料输入', 'input_type=headline&transparent=1&animation_disabled=1'),
  ProfileJobShowCaseList: screen('在招聘的职位', { 访客: 'uid=1001&uid2=1003', 自己的: 'isMe=1&isMember=1' }),
  ProfileNamesPage: screen('显示的名字', 'censor=false&susRealname='),
  ProfilePageSwitch: screen('分步资料页', {
    首次工作: 'pageName=work_time',
    细分方向: 'pageName=major_tags&workExpId=10011',
    附件简历: 'pageName=resume',
  }),
  ProfilePrivacyPage: screen('隐私设置'),
  ProfileSugPage: screen('选择公司或学校', 'sug_type=company&init_keyword=鹿栈'),
  ProjectListPage: screen('项目成就', 'uid=1005'),
  RealNameStepPage: screen('填写真实姓名'),
  RegisterProfileCompletePage: screen('注册资料（四页）', {
    基本信息: register('pageNumber=1&subMobile=13800010001'),
    公司职位: register('pageNumber=2'),
    行业方向: register('pageNumber=3'),
    更多资料: 'pageNumber=4',
    身份版: register('pageNumber=2&identityStyle=1'),
    '基本信息（只猜到省份）': register('pageNumber=1&subMobile=13800010002'),
  }),
  RegisterV7: screen('注册（三步）', {
    社区身份: 'pageNumber=1&uid=1002',
    职业信息: 'pageNumber=2&uid=1002',
    真实身份: 'pageNumber=3&uid=1002',
  }),
  SchoolSugPage: screen('选择学校', 'init_keyword=临江'),
  SelectCertificatePage: screen('选择证书'),
  SelectTag: screen(
    '技能标签',
    'position=产品经理&tags=需求分析,口才&progressFlag=1&work_exp_id=10011&source=editWorkExpHOC',
  ),
  SelectTagNew: screen('技能标签（新版）', 'position=产品经理&tags=需求分析,口才&source=editWorkExpHOC'),
  SelectTagProfile: screen('主页技能标签', 'position=后端工程师&tags=Go'),
  SoulmateAvatarStep: screen('上传真实头像', 'soulmate=1'),
  SubMajorTagsPage: screen('细分方向', 'workExpId=10011&company=白塔咨询'),
  UploadResumePage: screen('上传简历', {
    上传: 'pageName=upload_resume',
    收集资料: 'pageName=container',
    工作经历: '',
  }),
  VisitorSettingsPage: screen('访客设置'),
  WorkListPage: screen('作品', 'uid=1010'),
}
