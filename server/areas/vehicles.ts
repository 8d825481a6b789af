// From what forms let a vehicle be chosen.
import { CommonApi } from '@/api/CommonApi'
import { SecondHandApi } from '@/api/SecondHandApi'
import { serve, TopLevel } from '../answers'
import { brands, lightVehicles, series } from '../records/vehicles'

serve(CommonApi.getFirstCarBrand, () => {
  // The Set keeps the letters in the order in which the brands first bring them, and names none
  // twice.
  const list = [...new Set(brands.map(({ first_letter }) => first_letter))].map((first_letter) => ({
    first_letter,
    list: brands.filter((brand) => brand.first_letter === first_letter),
  }))
  return new TopLevel({ list })
})

// `pid` comes as text, so it is made a number for the strict comparison. Text that is no number
// gives NaN, which equals nothing, and the list is empty.
serve(CommonApi.getSecondCarBrand, ({ pid }) => new TopLevel({ list: series.filter((one) => one.pid === Number(pid)) }))

serve(SecondHandApi.vehicleNonBrandList, () => new TopLevel({ list: lightVehicles }))
