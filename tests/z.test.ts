/** @jest-environment ./tests/zoneEnvironment.ts */
declare function setTimeZone(zone: string): void;
test.each(['Asia/Tokyo', 'America/Noronha', 'UTC'])('%s', z => { setTimeZone(z); 
  console.log(new Date(0).getTimezoneOffset(), new Date(2024,1,1).toISOString()); });
