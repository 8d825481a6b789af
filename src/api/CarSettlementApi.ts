import { post, postOnce } from './client/operation'

export const CarSettlementApi = {
  applyCarSettlement: postOnce<'car_type' | 'classify_id' | 'car_color' | 'plate_number' | 'positive_driver_license' | 'reverse_driver_license' | 'positive_travel_license' | 'reverse_travel_license' | 'car_long' | 'car_width' | 'car_height' | 'max_load' | 'pic1' | 'pic2' | 'pic3' | 'pic4' | 'pic5' | 'pic6'>('car/applyCarSettlement'),
  carSettlementInfo: post('car/getApplyCarSettlementInfo'),
}
