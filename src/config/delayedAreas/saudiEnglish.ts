import { areaGroups } from './areaGroups';

export const saudiEnglish = areaGroups([
  ['Bader', 'al wasitah, ar rayis, al musayjid, al husayniyah, ash shufayyah, as sudayyirah, bir qaydi'],
  [
    'Balasmar',
    'al lajam, al ithnayn, al ghalfaq, suhayban, al ammarah, qiyan, al ghars, al hakimah, ar raqwah, al jildah, mashrufah, lahmah, al fuhayd, al hadba, al sunayj, al urfan',
  ],
  [
    'Bukeiriah',
    'al hilaliyah, ash shihiyah, ad dulfah, al fuwayliq, al khabra, al badai, riyadh al khabra, al mulayda, al qara, al butayn, al busur, al lusayb',
  ],
  ['Dhahran', 'ad dawhah, ad danah, al qusur, tihamah, hajr'],
  [
    'Dhurma',
    'qusur al muqbil, al ghutghut, qasr ibn shuhayl, al maghrafiyah, jaww, al ghuzayz, ath thumami, waalah, ash shamaniyah, al qusuriyah',
  ],
  ['Duba', 'al muwaylih, sharma'],
  ['Gizan', 'abu arish, sabya, damad, baysh, ad darb'],
  ['Haqil', 'al humaydah, ad durrah, az zaytah, alaqan'],
  ['Hofuf', 'al uyun, al jafr, at taraf, al omran'],
  ['Hareeq', 'naam, al mufayjir, hutat al hilwah, al mithab, asfal al batin, al farah'],
  [
    'Hawtat Bani Tamim',
    'al hilwah, al haytan, wadi al bark, ash shukrah, al faysaliyah, an naifiyah, al qatin, al kharfah, ar rawdah, layla, suwaydana, marwan, wasit, al hamr, al ghayl',
  ],
  ['Horaimal', 'malham, sudus, hizwa, diqalah, sulbukh, al barrah'],
  ['Jeddah', 'shoaiba'],
  ['Khaibar', 'al ishash, as silsilah, ath thamad, jada, al lihin'],
  [
    'Khulais',
    'al hadba, ar rahawah, al khunfusah, hishash, ad dubayyah, al buraykah, al fazz, at tinah, umm al jurm, ad duwwarah, abu maraghah, al hafya, al khayf, al maksir',
  ],
  [
    'Khurma',
    'al muqaysir, al watah, az zirb, al luwayyat, al urayqit, al muazilah, ash shurufiyah, al hinu, al juayrah, al hazm, al gharif, shubayrim',
  ],
  ['Madinah', 'abyar al mashi, al furaysh'],
  ['Majma', 'harmah, jalajil, hawtat sudair, rawdat sudair, at tuwaym, ad dakhilah, al khis'],
  [
    'Muzahmiah',
    'tebrak, al faydah, al awsat, al huwayrah, khashm midad, al bakhra, al lughfiyah, al masbar, an nadhim, al jufayr',
  ],
  ['Noweirieh', 'farzan, umm dulay, mulayjah, as sarrar, hanidh, thaj, al hinnah'],
  [
    'Qariya Al Olaya',
    'ar rafiah, jarrarah, qurayyah, al buwaybiyat, as suayyirah, manakh, al hayra, umm ash shifallah, al lahabah, al faridah, ash shamiyah, sihmah, umm al hawshat, ash shayyit, al lisafah',
  ],
  ['Qassim', 'dariyah, al quwarah'],
  ['Qunfudah', 'al qawz, hali, al muzaylif, sabt al jarah, dawqah'],
  ['Rabigh', 'masturah, al abwa'],
  ['Riyadh', 'Al Hair, Banban, Ath Thumamah, Al Buwayb, Hit, Al Ammariyah'],
  [
    'Sharourah',
    'umm al wahat, al minkhali, khad qays, al hamdah, tirimah, adh dhahirah, rudayyah, hazamah, al khaniq, at tamani, al wadiah',
  ],
  ['Tabuk', 'al akhdar, halat ammar'],
  [
    'Tatleeth',
    'al amwah, jash, murayghan, as subaykhah, tarib, al arin, az zahrah, al ghiliqah, ar ribaah, al hadhyan, al ulubi',
  ],
  ['Tayma', 'al assafiyah, al kutaib, bir fajr, al qalibah, al jahara, ardah, jurayda'],
  ['Thadek', 'al hisi, as sufarat, al bir, ruwayghib, mishash as suhul'],
  [
    'Thumair',
    'al artawiyah, mubayid, umm al jamajim, mishlah, umm rujum, ar ruwaydah, al faisaliyah, bawda, wushayy, al qaiyah, ash shib, al junayfi',
  ],
  ['Turba', 'al farah, al uthaythi, al qaiyah, al quwamah, al ghafah, al hiddah, al maghara'],
  [
    'Umluj',
    'ash shabaan, ad duqum, al qars, hirad, ash shibahah, samur, ar ruwaydat, buqaylah, an nuaylah, tuwalah, al harrah, ash shidakh',
  ],
  ['Wajeh', 'an nabi, antar, al manjur, bada, al kurr'],
  ['Yanbu', 'yanbu an nakhil'],
]);
