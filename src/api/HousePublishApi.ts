import { post, postOnce } from './client/operation'

export const HousePublishApi = {
  addSecondHouse: postOnce<'title' | 'street_id' | 'residential_quarters' | 'renovation_id' | 'type_id' | 'orientation_id' | 'property_right_id' | 'floor_id' | 'total_layer' | 'area' | 'price' | 'user_name' | 'sex' | 'phone' | 'model_figure' | 'video_pic' | 'vr_src' | 'desc' | 'is_private' | 'architectural_age_id' | 'pic' | 'video' | 'covers' | 'label_ids' | 'house_type' | 'publish_type'>('house/addSecondHouse'),
  addLeaseHouse: postOnce<'house_rent' | 'title' | 'street_id' | 'residential_quarters' | 'renovation_id' | 'type_id' | 'orientation_id' | 'property_right_id' | 'lessee_way_id' | 'floor_id' | 'total_layer' | 'area' | 'price' | 'user_name' | 'sex' | 'phone' | 'covers' | 'video_pic' | 'vr_src' | 'desc' | 'is_private' | 'pic' | 'video' | 'label_ids' | 'house_configure_id' | 'house_type' | 'pay_way' | 'publish_type'>('house/addLeaseHouse'),
  addBusinessHouse: postOnce<'type' | 'publish_type' | 'title' | 'street_id' | 'residential_quarters' | 'house_type' | 'renovation_id' | 'house_type_id' | 'orientation_id' | 'total_layer' | 'area' | 'price' | 'user_name' | 'sex' | 'phone' | 'vr_src' | 'desc' | 'is_private' | 'nature_id' | 'house_status' | 'lease_term' | 'pic' | 'floor' | 'label_ids' | 'pay_way' | 'covers' | 'video_pic' | 'video'>('house/addBusinessHouse'),
  addBusinessTransfer: postOnce<'title' | 'street_id' | 'house_position' | 'lng' | 'lat' | 'industry_id' | 'lease_term' | 'fee_lease_term' | 'floor_id' | 'total_layer' | 'width' | 'long' | 'deep' | 'guest_flow' | 'house_rent' | 'transfer_money' | 'sex' | 'phone' | 'covers' | 'vr_src' | 'is_private' | 'house_type' | 'house_area' | 'linkman' | 'banner_pic' | 'label_ids' | 'dispose_ids' | 'house_desc' | 'video' | 'video_pic' | 'pay_way' | 'publish_type'>('house/addBusinessTransfer'),
  addSeekRentBuyHouse: postOnce<'publish_type' | 'title' | 'residential_quarters' | 'linkman' | 'sex' | 'phone' | 'requirement' | 'house_rent' | 'house_area'>('house/addSeekRentBuyHouse'),
  entrustPublish: postOnce<'publish_type' | 'house_type' | 'address' | 'house_area' | 'house_price' | 'linkman' | 'sex' | 'phone'>('house/addEntrustPublish'),
  getPublishHouseAgreement: post('House/getPublishHouseAgreement'),
  getUserApplyInfo: post('house/getUserApplyInfo'),
}
