import type { ScreenSamples } from '../screens'

export const samples: ScreenSamples = {
  ContactDetail: 'uid=1005&dstu=1005',
  CreateSchoolEntry: 'entry=临江理工大学继续教育学院&sug_type=school',
  EditEduExp: 'id=10016&from=ContactDetail_profile_new',
  EditProfileBaseInfo: 'from=job_detail&sign=v1&ejid=ej-1',
  EditWorkExp: 'id=10011&from=ContactDetail_profile_new',
  FriendCommentByListPage: 'dstu=1005',
  FriendCommentListPage: 'dstu=1005',
  MajorV2: 'select_professionid=01,0102&select_majorid=101',
  ProfessionPickerPage: 'select_professionid=01,0102',
  ProfileInfoInput: 'input_type=headline&transparent=1&animation_disabled=1',
  ProfileCooperationList: 'uid=1004',
  ProfileJobShowCaseList: { 访客: 'uid=1001&uid2=1003', 自己的: 'isMe=1&isMember=1' },
  ProfileSugPage: 'sug_type=company&init_keyword=鹿栈',
  SchoolSugPage: 'init_keyword=临江',
  SelectTag: 'position=产品经理&tags=需求分析,口才&progressFlag=1&work_exp_id=10011&source=editWorkExpHOC',
  SelectTagNew: 'position=产品经理&tags=需求分析,口才&source=editWorkExpHOC',
  SelectTagProfile: 'position=后端工程师&tags=Go',
  SubMajorTagsPage: 'workExpId=10011&company=白塔咨询',
}
